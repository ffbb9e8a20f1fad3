/** Things from `resources/`, by path. Nothing is thrown: what can't be loaded is null. */
export interface ResourceService {
  loadAsync(path: string): Promise<any>;
  get(path: string): any;
  release(path: string): void;
}

/** The pages of the hub, in the order of their tabs. */
export enum HubPage {
  Shop = 0,
  Hero = 1,
  Adventure = 2,
  Spells = 3,
  Camp = 4,
}

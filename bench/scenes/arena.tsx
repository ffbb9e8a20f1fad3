import { Arena } from '../arena/Arena';

export default () => <node size={[750, 1334]} with={Arena} />;

import { Words } from '#blocks/Words';
import { Puppet } from '#engine/skeleton/Puppet';
import { SubstitutionItem } from '#skills/spells/SubstitutionItem';

const figure = 'spine/Effect/Battle/substitution';

/** A paper doll that takes a hit for the hero. */
export default () => (
  <node with={SubstitutionItem}>
    <Puppet link="anim" skeleton={figure} idle="hover" />
    <Words link="time" y={64} fontSize={24} />
    <Puppet link="explode" skeleton={figure} active={false} />
  </node>
);

import { Bar } from '#blocks/Bars';
import { Plate } from '#blocks/Boards';
import { kit } from '#blocks/kit';
import { Words } from '#blocks/Words';
import { Sprite } from '#engine/visuals/Sprite';
import { TaskItem } from '#features/tasks/screens/TaskItem';
import { ButtonExt } from '#frame/widgets/ButtonExt';

export default () => (
  <Plate size={[696, 112]} with={TaskItem}>
    <Sprite picture={`${kit}drop_full`} size={[58, 70]} x={-298} y={10} />
    <Words link="integralNumber" fontSize={28} x={-298} y={4} />
    <Words link="taskName" fontSize={25} lineHeight={1} align="left" x={-254} y={22} room={390} wrap />
    <Bar link="scheduleBar" caption="scheduleLabel" look="teal" width={370} height={22} x={-66} y={-24} />
    <ButtonExt link="confirm" size={[186, 84]} x={238} y={4}>
      <Sprite link="confirmSprite" size={[220, 100]} scale={0.86} />
      <Words link="getLabel" fontSize={28} y={4} room={156} />
      <Sprite link="red" picture={`${kit}red_point`} x={84} y={32} />
    </ButtonExt>
    <Sprite link="alreadyReceived" picture="Texture/Sign/taken" size={[82, 82]} x={238} y={4} angle={-12} />
  </Plate>
);

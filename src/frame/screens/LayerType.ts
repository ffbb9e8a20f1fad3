/** The layers of the screen, from the back to the front; the values are the names of their nodes. */
export enum LayerType {
  Game = 'LayerGame',
  UI = 'LayerUI',
  Fixed = 'LayerFixed',
  PopUp = 'LayerPopUp',
  Dialog = 'LayerDialog',
  System = 'LayerSystem',
  Notify = 'LayerNotify',
  Message = 'LayerMessage',
  Guide = 'LayerGuide',
}

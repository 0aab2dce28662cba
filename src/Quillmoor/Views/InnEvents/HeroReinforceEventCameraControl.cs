namespace Quillmoor;

public sealed class HeroReinforceEventCameraControl(InnEventCameraControl cameraControl) : RoomEventCameraControl(cameraControl);

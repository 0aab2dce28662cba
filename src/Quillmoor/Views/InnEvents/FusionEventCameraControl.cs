namespace Quillmoor;

public sealed class FusionEventCameraControl(InnEventCameraControl cameraControl) : RoomEventCameraControl(cameraControl);

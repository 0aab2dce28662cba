namespace Quillmoor;

public sealed class HeroEvolutionEventCameraControl(InnEventCameraControl cameraControl) : RoomEventCameraControl(cameraControl);

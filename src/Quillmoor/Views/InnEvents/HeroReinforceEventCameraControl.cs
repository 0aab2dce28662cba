namespace Quillmoor;

public sealed class HeroReinforceEventCameraControl(InnEventCameraControl cameraControl) : GrowthEventCameraControl(cameraControl, zoom: 42);

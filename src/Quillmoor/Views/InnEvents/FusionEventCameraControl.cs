namespace Quillmoor;

public sealed class FusionEventCameraControl(InnEventCameraControl cameraControl) : GrowthEventCameraControl(cameraControl, zoom: 34);

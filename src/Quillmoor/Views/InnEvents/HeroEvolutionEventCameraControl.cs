namespace Quillmoor;

public sealed class HeroEvolutionEventCameraControl(InnEventCameraControl cameraControl) : GrowthEventCameraControl(cameraControl, zoom: 36);

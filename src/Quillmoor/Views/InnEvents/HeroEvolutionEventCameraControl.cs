/*
 * Zooms in by 50 within 1.5 seconds, aimed 2.1 above the floor.
 */
namespace Quillmoor;

public sealed class HeroEvolutionEventCameraControl(InnEventCameraControl cameraControl)
    : GrowthEventCameraControl(cameraControl, zoom: 50, height: 2.1f);

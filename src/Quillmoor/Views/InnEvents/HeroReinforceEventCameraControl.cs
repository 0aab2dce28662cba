/*
 * Zooms in by 53 within 1.5 seconds, aimed 1.9 above the floor.
 */
namespace Quillmoor;

public sealed class HeroReinforceEventCameraControl(InnEventCameraControl cameraControl)
    : GrowthEventCameraControl(cameraControl, zoom: 53, height: 1.9f);

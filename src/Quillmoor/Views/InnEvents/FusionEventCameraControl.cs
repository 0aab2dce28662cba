/*
 * Zooms in by 46 within 1.5 seconds, aimed 2.3 above the floor.
 */
namespace Quillmoor;

public sealed class FusionEventCameraControl(InnEventCameraControl cameraControl)
    : GrowthEventCameraControl(cameraControl, zoom: 46, height: 2.3f);

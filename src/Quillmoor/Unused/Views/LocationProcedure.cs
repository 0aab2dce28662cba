namespace Quillmoor;

public static class LocationProcedure
{
    /// <summary>Where a point of the world is seen, as a place among the interface; z is its distance from the camera.</summary>
    /// <param name="screenDeltaY">Moves it up, in units of the reference screen.</param>
    public static Vector3 ToUiWorld(Camera worldCam, Vector3 worldPos, float screenDeltaY = 0)
    {
        Vector3 seen = UiProcedure.WorldToMainRenderTextureRelative(worldPos, worldCam);
        return new Vector3(seen.X, seen.Y + screenDeltaY, 0) / InterfaceRoot.UnitsPerWorldUnit + new Vector3(0, 0, worldCam.WorldToView(worldPos).Z);
    }

    public static Vector3 ToUiWorld(Camera worldCam, Vector3 worldPos, float zdepth, float screenDeltaY) =>
        ToUiWorld(worldCam, worldPos, screenDeltaY) with { Z = zdepth };
}

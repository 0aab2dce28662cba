namespace Quillmoor;

public static class ResolutionSetting
{
    public static void InitRenderTexture() { }
}

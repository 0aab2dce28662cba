using Raylib_cs;

namespace Hearth.Desktop;

internal static class Textures
{
    private static readonly Texture White = new(new Picture(1, 1, [255, 255, 255, 255]));

    /// <summary>Chooses what is drawn with; none stands for white. False for a texture that is released: nothing is to be drawn.</summary>
    public static bool Use(Texture? texture)
    {
        if (GpuTexture.Of(texture ?? White) is not { } known) return false;
        Rlgl.ActiveTextureSlot(0);
        Rlgl.EnableTexture(known.Id);
        return true;
    }
}

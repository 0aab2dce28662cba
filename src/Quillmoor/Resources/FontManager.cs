namespace Quillmoor;

/// <summary>The faces of labels. The host finds an installed font for each face and script when its first letter is drawn.</summary>
public sealed class FontManager : SceneComponent
{
    public FontFace Font => FontFace.Text;

    public FontFace GetJPNFont(bool mUseJPNSecondaryFont) => mUseJPNSecondaryFont ? FontFace.Title : FontFace.Text;
}

namespace Quillmoor;

/// <summary>The picture of a mark of the slot machine: a face, an item or a sprite.</summary>
public sealed class SlotMarkIcon : SceneComponent
{
    private const int FaceMark = 1, LastItemMark = 6, FaceRarity = 4;

    public Sprite Sprite;
    public SceneObject FaceFrame;
    public UITexture Texture, Face;

    public ArcadeSlotSpec? Mark { get; private set; }

    public static SceneObject Build(int size)
    {
        SlotMarkIcon icon = new() { Texture = new() { Width = size, Height = size } };
        return Kit.Box("Mark", size, size,
            Kit.Picture("SlotmachineIconSprite", width: size).Into(out icon.Sprite),
            new SceneObject("SlotmachineIconTexture") { icon.Texture },
            Kit.Portrait("Face", size, FaceRarity).Taken(out icon.FaceFrame).Into(out icon.Face)).With(icon);
    }

    /// <summary>Loads the picture, which may take some frames.</summary>
    public void IconImageSet(ArcadeSlotSpec mark)
    {
        Choose(mark);
        if (mark.UniqueIndex == FaceMark) Game.FaceIconTextureResourceManager.SetTexture(Face, mark.IconName);
        else if (mark.UniqueIndex <= LastItemMark) Game.ItemIconTextureResourceManager.SetTexture(Texture, mark.IconName);
    }

    /// <summary>Shows at once what another icon has loaded, and keeps loaded.</summary>
    public void Borrow(SlotMarkIcon loaded)
    {
        Choose(loaded.Mark!);
        (Face.Texture, Texture.Texture) = (loaded.Face.Texture, loaded.Texture.Texture);
    }

    private void Choose(ArcadeSlotSpec mark)
    {
        Mark = mark;
        FaceFrame.Active = mark.UniqueIndex == FaceMark;
        Texture.Owner.Active = mark.UniqueIndex is > FaceMark and <= LastItemMark;
        Sprite.SpriteName = mark.UniqueIndex > LastItemMark ? mark.IconName : "";
    }
}

namespace Quillmoor;

/// <summary>The picture of a mark of the slot machine: a face, an item or a sprite.</summary>
public sealed class SlotMarkIcon : SceneComponent
{
    private const int FaceMark = 1, LastItemMark = 6;
    private const string FaceFrame = "slot-4", FaceRim = "frame-5";
    private const float FaceInFrame = .89f;

    public Sprite Sprite, Rim;
    public UITexture Texture;

    public ArcadeSlotSpec? Mark { get; private set; }

    public static SceneObject Build(int size)
    {
        SlotMarkIcon icon = new() { Texture = new() { Width = size, Height = size } };
        return Kit.Box("Mark", size, size,
            Kit.Picture("SlotmachineIconSprite", width: size).Into(out icon.Sprite),
            new SceneObject("SlotmachineIconTexture") { icon.Texture },
            Kit.Picture("Rim", width: size).Into(out icon.Rim)).With(icon);
    }

    /// <summary>Loads the picture, which may take some frames.</summary>
    public void IconImageSet(ArcadeSlotSpec mark)
    {
        GameInstance game = GameInstance.Instance;
        Choose(mark);
        if (mark.UniqueIndex == FaceMark) game.FaceIconTextureResourceManager.SetTexture(Texture, mark.IconName);
        else if (mark.UniqueIndex <= LastItemMark) game.ItemIconTextureResourceManager.SetTexture(Texture, mark.IconName);
    }

    /// <summary>Shows at once what another icon has loaded, and keeps loaded.</summary>
    public void Borrow(SlotMarkIcon loaded)
    {
        Choose(loaded.Mark!);
        Texture.Texture = loaded.Texture.Texture;
    }

    private void Choose(ArcadeSlotSpec mark)
    {
        Mark = mark;
        Texture.Owner.Active = mark.UniqueIndex <= LastItemMark;
        Sprite.SpriteName = mark.UniqueIndex == FaceMark ? FaceFrame : Texture.Owner.Active ? "" : mark.IconName;
        Rim.SpriteName = mark.UniqueIndex == FaceMark ? FaceRim : "";
        Texture.Owner.Scaled(mark.UniqueIndex == FaceMark ? FaceInFrame : 1);
    }
}

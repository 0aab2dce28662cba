namespace Quillmoor;

/// <summary>What a slot shows beside its picture.</summary>
public sealed class IconSlot : SceneComponent
{
    public int Size;
    public Sprite Frame, Stars, BandPicture, Veil, Ring;
    public TextureWidget Picture;
    public Label Count, BandLabel;

    /// <summary>0 to 5; below 0 the place is empty.</summary>
    public void ShowRarity(int rarity) => Frame.SpriteName = rarity < 0 ? "slot-empty" : $"slot-{rarity}";

    public void ShowStars(int count) => Stars.SpriteName = count > 0 ? $"Star_Grade{count}" : "";

    /// <summary>Stars then stand on the band's upper edge.</summary>
    public void ShowBand(Band band, string text = "")
    {
        BandPicture.SpriteName = band.SpriteName();
        BandLabel.Text = band == Band.None ? "" : text;
        Stars.Owner.LocalPosition = new(0, -Size * (band == Band.None ? .46f : .17f), 0);
        Veil.Owner.Active = band == Band.Locked;
    }

    public void Choose(bool isChosen) => Ring.Owner.Active = isChosen;
}

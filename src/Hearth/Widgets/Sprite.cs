namespace Hearth;

[Flags]
public enum Flip
{
    None = 0,
    Horizontal = 1,
    Vertical = 2,
    Both = Horizontal | Vertical,
}

/// <summary>How <see cref="Sprite.FillAmount"/> uncovers a picture.</summary>
public enum Fill
{
    Whole,
    FromLeft,
    FromRight,
    FromBottom,
    FromTop,

    /// <summary>Round the middle, starting at the top.</summary>
    Clockwise,
    CounterClockwise,
}

/// <summary>A named picture of an atlas; an unknown name draws nothing. Pictures with cuts keep their edges when they are stretched.</summary>
public class Sprite : Widget
{
    /// <summary>Name of the atlas.</summary>
    public string Atlas { get; set; } = "Kit";

    /// <summary>Reads back exactly as it was set.</summary>
    public string SpriteName { get; set; } = "";

    /// <summary>Repeats the picture instead of stretching it.</summary>
    public bool Tiled { get; set; }

    public Flip Flip { get; set; }

    public Fill Fill { get; set; }

    /// <summary>0 to 1.</summary>
    public float FillAmount { get; set; } = 1;

    /// <summary>Takes the size of the picture that is shown now.</summary>
    public void SizeToPicture() { }
}

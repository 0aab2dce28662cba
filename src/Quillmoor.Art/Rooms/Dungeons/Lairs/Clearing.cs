namespace Quillmoor.Art.Rooms.Dungeons.Lairs;

/// <summary>A clearing with the moon over it.</summary>
internal abstract class Clearing(ThemeColors colors) : Woods(colors)
{
    protected override bool IsOpen => true;

    protected override void PaintFar(Brush brush, ref Dice dice)
    {
        base.PaintFar(brush, ref dice);
        brush.Disc(0, -3.4f, 1.9f, 0xFFF1C4);
    }
}

using Quillmoor.Art.Icons;
using Quillmoor.Art.Interface;
using Quillmoor.Art.Title;
using SkiaSharp;

namespace Quillmoor.Art.Pictures;

/// <summary>Small landscapes for places that are only named: sky, hills and one thing that tells them apart.</summary>
internal static class Views
{
    public const int Width = 640, Height = 360;
    private static readonly string[] Landmarks = ["tower", "castle", "tree", "cave", "tent", "inn", "mushroom", "crystal"];

    public static void Paint(Brush brush, string name)
    {
        Dice dice = new(name);
        Mood mood = dice.Pick([Mood.Day, Mood.Evening, Mood.Day, Mood.Evening, Mood.Night]);
        string landmark = IconPictures.Knows(name) ? name : dice.Pick(Landmarks);
        Landscape.Sky(brush, Width, 240, mood, name);
        if (mood != Mood.Day) Landscape.Moon(brush, dice.Roll(60, 580), dice.Roll(50, 90), 26);
        for (int i = 0; i < 4; i++) Landscape.Cloud(brush, dice.Roll(20, 620), dice.Roll(50, 150), dice.Roll(80, 170), mood.Cloud, .5f, name + i);
        for (int i = 0; i < 3; i++) Landscape.Hills(brush, Width, 190 + i * 40, Height, 26 - i * 5, mood.Hills[i], name + i, 12);
        float x = dice.Roll(200, 440), size = 150;
        brush.Glow(x, 210, 140, Palette.Lamp, .3f);
        IconPictures.Draw(brush, landmark, SKRect.Create(x - size / 2, 140, size, size));
        Landscape.Hills(brush, Width, 310, Height, 10, mood.Hills[3], name + "front");
        for (int i = 0; i < 26; i++) Props.Tuft(brush, dice.Roll(-10, 650), dice.Roll(340, 372), dice.Roll(20, 40), dice);
    }
}

using System.Numerics;
using Hearth;
using Quillmoor.Art.Clips;
using Quillmoor.Art.Figures;

namespace Quillmoor.Art.Portraits;

/// <summary>Half-length pictures of those who speak, carved finer than any body and posed by mood, from the same designs.</summary>
internal static class Portrait
{
    /// <summary>In units of the interface.</summary>
    public const int Width = 560, Height = 720;

    private const float HeadFromTop = 400, Scale = 330, Yaw = .26f;

    /// <param name="density">Pixels for a unit of the interface.</param>
    public static Picture Paint(string figure, Mood mood, float density)
    {
        Design design = Designs.Find(figure)!;
        FigureModel model = new(design.Species.Kind is null
            ? Person.Whole(design, isFar: false, isClose: true)
            : new Monster(design, isFar: false, isClose: true));
        float scale = Scale * density / 1.2f * (.51f * 1.2f / model.FaceSize);
        Vector2 feet = new(Width / 2f * density - model.Face.Z * MathF.Sin(Yaw) * scale, HeadFromTop * density + model.Face.Y * scale);
        return FigureArt.Shoot(model, pose => ClipBook.Portrait(model.Manner.Anatomy, pose, mood), (int)(Width * density), (int)(Height * density),
            feet, scale, Yaw, 0, FigureArt.PortraitLight);
    }
}

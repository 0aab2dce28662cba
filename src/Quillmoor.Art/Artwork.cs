using Quillmoor.Art.Effects;
using Quillmoor.Art.Figures;
using Quillmoor.Art.Pictures;
using Quillmoor.Art.Rooms;
using Quillmoor.Art.Rooms.Props;
using Quillmoor.Art.Rooms.Summoning;
using Quillmoor.Art.Sound;

namespace Quillmoor.Art;

/// <summary>What this assembly gives the engine. Everything is made from its name alone, so bundles carry names and no pixels.</summary>
public static class Artwork
{
    /// <summary>Call once at start, with the pixels that the window has for a unit of the interface.</summary>
    public static void Register(float density = 1)
    {
        Sprites.Density = Math.Clamp(MathF.Round(density * 2) / 2, 1, 2);
        // The title has painted much of the kit by the time that its bundle is opened.
        Atlas kit = Atlas("Kit");
        Atlases.Add(kit);
        Atlases.Add(new("Choices", GameSprites.PaintChoice));
        Bundle.MakeBy("atlas", entry => entry.Name == kit.Name ? kit : Atlas(entry.Name));
        Bundle.MakeBy("texture", entry => Texture(entry.Name));
        Bundle.MakeBy("sound", entry => Sound(entry.Name));
        Bundle.MakeBy("effect", entry => EffectBook.Layout(entry.Name));
        EffectBook.RegisterBuiltIn();
        LevelParts.Register();
        FigureArt.Register();
        PropArt.Register();
        SummoningRoom.Register();
        Bundle.MakeBy("level", entry => LevelArt.Layout(entry.Name));
    }

    /// <summary>A piece of music or an effect; null for a name that nobody knows.</summary>
    public static SoundClip? Sound(string name) => MusicBook.Clip(name) ?? SoundBook.Clip(name);

    /// <summary>Every atlas answers to every sprite name.</summary>
    public static Atlas Atlas(string name) => new(name, GameSprites.PaintIfAny, GameSprites.Prepare);

    /// <summary>A picture by name or resource path, like "Textures/loading0003" or "ui_countryflag_kr".</summary>
    public static Texture Texture(string name) => new(Paintings.Make(name)) { Name = name, HasMipmaps = true };
}

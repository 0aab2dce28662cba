using System.Numerics;
using Quillmoor.Art.Clips;

namespace Quillmoor.Art.Figures;

/// <summary>How things are held and used.</summary>
internal static class Armoury
{
    /// <summary>Sets a thing that was made along z upright, with its edge to the front.</summary>
    public static readonly Matrix4x4 Upright = Matrix4x4.CreateRotationX(-MathF.PI / 2) * Matrix4x4.CreateRotationY(MathF.PI);

    public static bool IsShield(Piece thing) => thing.Kind is "round" or "buckler" or "lid" or "kite" or "tower" or "heart" or "door" or "barrel";

    /// <summary>Turns a thing of the left hand so that it stands upright and faces forward.</summary>
    public static Matrix4x4 GripOf(Piece thing) => thing.Kind switch
    {
        _ when IsShield(thing) => Matrix4x4.CreateRotationY(-MathF.PI / 2),
        "crossbow" or "basket" or "sack" => Matrix4x4.Identity,
        "sling" => Upright * Matrix4x4.CreateRotationY(MathF.PI / 2),
        _ => Upright,
    };

    public static Blow BlowOf(Design design) => design switch
    {
        { Off.Kind: "bow" or "longbow" or "harpbow" or "crossbow" or "sling" } => Blow.Shoot,
        { Calling: Calling.Magician or Calling.Supporter } or { Main.Kind: "moon" or "lantern" or "staff" or "flute" } => Blow.Cast,
        { Main.Kind: null } => Blow.Punch,
        { Main.Kind: "rapier" or "spear" or "fork" or "knife" or "parasol" } => Blow.Thrust,
        { Main.Kind: "hammer" or "club" or "bigaxe" or "rollingpin" or "pan" or "mace" } => Blow.Pound,
        _ => Blow.Slash,
    };
}

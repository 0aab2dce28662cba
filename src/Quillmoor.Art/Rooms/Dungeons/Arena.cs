using System.Numerics;
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>A ring of sand below stands full of people, with the cup before the judges.</summary>
internal static class Arena
{
    private const int Tiers = 3;
    private const float Parapet = 3.9f;

    /// <summary>Nearer to the viewer, only the tips of flags would reach into the picture.</summary>
    private const float FirstRow = -5;

    private static readonly Mood Colors = new(0xECC488, 0xC89070, 0x8478AC, 0xFFE0B0, Palette.Coral, (0xFFB888, 0x5A54A8));

    public static void Build(RoomKit room)
    {
        Stage.Ground(room, Colors, Pattern.Plaster, hasRoad: false);
        using (Stage.Sky(room, Colors)) Crowd(room);
        room.Sheet(V(-Stage.Wide / 2, 0, Stage.Far + .2f), V(Stage.Wide, 0, 0), V(0, Parapet, 0), Pattern.Blocks, 0xE0B898, 3.9f, 4);
        room.Box(V(0, Parapet, Stage.Far + .3f), V(Stage.Wide, .3f, .5f), Palette.Maple, .05f, Palette.Sand);
        room.Fill(0, 4, Stage.Far + 4, Colors.Light, .35f, 2.6f);
        Stage.Ring(room, Palette.Paper, 0xD8986C);
        using (room.At(0, 0, Stage.Far + .9f)) JudgesBox(room);
        foreach (int side in Sides)
        {
            using (room.At(side * Stage.TunnelPlace, 0, Stage.Far + .25f, 0, 1.2f))
                room.Tunnel(Palette.Parch, side < 0 ? Palette.Sky : Palette.Coral);
            for (int i = 0; i < 6; i++)
                Fence(room, side * Stage.EdgeAt(Stage.Far + 2 + i * 3.6f), Stage.Far + 2 + i * 3.6f, i < 3 ? Palette.Coral : Palette.Sky);
        }

        for (int i = 0; i < 60; i++)
            using (room.Lying(room.Chance.Roll(-5.5f, 5.5f), room.Chance.Roll(Stage.Far + 2, 6), 1, room.Chance.Roll(0, 3)))
                room.Plate(default, .22f, .12f, Palette.Cloth[i % 7]);
        room.Touch("PvpInn", V(0, 4, Stage.Far + .9f), V(4.4f, 8, 1.6f));
        Stage.Places(room, [-Stage.TunnelPlace, Stage.TunnelPlace]);
    }

    private static void Crowd(RoomKit room)
    {
        for (int tier = Tiers - 1; tier >= 0; tier--)
        {
            (float y, float z) = (Parapet + tier * 1.05f, .12f - tier * .08f);
            room.Plate(V(0, y + .2f, z - .06f), Stage.Wide, 1.9f, Palette.Walnut, Palette.Oak);
            using PieceScope row = room.Alive(V(0, y, 0), Movement.Bob(.07f, 14, tier * .4f));
            for (float x = -8.4f + tier % 2 * .4f; x < 8.5f; x += .8f)
                if (MathF.Abs(x) >= 2) Onlooker(room, V(x, y, z));
        }
    }

    private static void Onlooker(RoomKit room, Vector3 at)
    {
        room.Doorway(at + V(0, -.1f, -.04f), .62f, .62f, room.Chance.Pick(Palette.Cloth));
        room.Oval(at + V(0, .78f, -.03f), .64f, .64f, room.Chance.Pick(Palette.Hair), 8);
        room.Oval(at + V(0, .68f, -.02f), .54f, .5f, room.Chance.Pick(Palette.Skin), 8);
        foreach (int side in Sides) room.Plate(at + V(side * .12f, .7f, -.01f), .07f, .13f, Palette.Ink);
        room.Peak(at + V(0, .58f, -.01f), .14f, -.07f, 0x8A3A48);
    }

    /// <summary>Sits so near that the face is seen.</summary>
    private static void Judge(RoomKit room)
    {
        (uint coat, uint hair, uint skin) = (room.Chance.Pick(Palette.Cloth), room.Chance.Pick(Palette.Hair), room.Chance.Pick(Palette.Skin));
        room.Doorway(V(0, -.1f, -.04f), .7f, .66f, coat, Palette.Light(coat, .15f));
        room.Peak(V(0, .5f, -.035f), .3f, -.24f, Palette.Paper);
        room.Oval(V(0, .76f, -.03f), .7f, .72f, hair, 14, Palette.Dark(hair, .15f));
        room.Oval(V(0, .66f, -.02f), .58f, .5f, skin, 14);
        room.Oval(V(0, .91f, -.015f), .54f, .2f, hair, 12, Palette.Dark(hair, .1f));
        room.Eyes(V(0, .68f, -.01f), .25f, .12f);
        room.Hoop(V(0, .6f, -.01f), .07f, .028f, Palette.Ink, 5, .56f, .94f);
        foreach (int side in Sides)
        {
            room.Oval(V(side * .2f, .59f, -.012f), .1f, .06f, Palette.Mix(skin, Palette.Coral, .45f), 8);
            room.Oval(V(side * .24f, .08f, -.01f), .15f, .14f, skin, 8);
        }
    }

    private static void JudgesBox(RoomKit room)
    {
        room.Box(V(0, 2.1f, 0), V(4, 4.2f, 1.2f), 0xC89070, .1f, 0xE0B898);
        foreach (int side in Sides)
        {
            room.Rod(V(side * 1.8f, 4.2f, .4f), V(side * 1.8f, 7, .4f), .1f, .1f, Palette.Brass, 6);
            room.Banner(side * 1.35f, 3.9f, side < 0 ? Palette.Sky : Palette.Coral, 2.4f, .5f);
        }

        Cup(room);
        using LightScope light = room.Shining();
        room.Plate(V(0, 5.7f, -.6f), 3.7f, 3, 0x8A3F6A, Palette.Plum);
        for (int i = -1; i <= 1; i++)
            using (room.At(i * 1.05f, 4.3f, -.2f, 0, 1.35f)) Judge(room);
        for (int i = -3; i <= 3; i++)
        {
            uint color = i % 2 == 0 ? Palette.Coral : Palette.Paper;
            room.Oval(V(i * .66f, 7, .6f), .66f, .7f, color, 10);
            room.Peak(V(i * .66f, 7, .61f), .66f, 2, color, Palette.Dark(color, .15f), -i * .66f);
        }

        Flag(room, V(0, 8.9f, .62f), 1, Palette.Honey);
    }

    /// <summary>On a step before the box, where the bars of a fight leave it in view.</summary>
    private static void Cup(RoomKit room)
    {
        const float Step = .9f;
        room.Box(V(0, Step / 2, 1), V(1.5f, Step, .8f), Palette.Maple, .08f, Palette.Sand);
        using LightScope light = room.Shining();
        room.Turned(V(0, Step, 1), [new(.5f, 0), new(.14f, .25f), new(.14f, .6f), new(.6f, .95f), new(.72f, 1.7f), new(0, 1.5f)],
            Palette.BrassDark, 16, Palette.Lamp);
        room.Star(V(0, Step + 1.22f, 1.72f), .3f, Palette.Butter, edge: Palette.Honey);
        foreach (int side in Sides) room.Hoop(V(side * .72f, Step + 1.2f, 1), .3f, .1f, Palette.Honey, 12);
        room.Effect("Glitter", 0, Step + 1.2f, 1.8f);
    }

    private static void Fence(RoomKit room, float x, float z, uint color)
    {
        room.Box(V(x, .5f, z + 1.8f), V(.3f, 1, 3.3f), Palette.Dark(color, .15f), .06f, Palette.Light(color, .2f));
        room.Box(V(x, .7f, z), V(.6f, 1.4f, .6f), Palette.Sand, .08f, Palette.Parch);
        if (z > FirstRow) return;
        using LightScope light = room.Shining(.95f);
        Flag(room, V(x, 1.4f, z), 2, color);
    }

    private static void Flag(RoomKit room, Vector3 foot, float height, uint color)
    {
        Vector3 top = foot + V(0, height - .35f, 0);
        room.Stroke(foot, 0, height, .09f, Palette.Parch);
        using PieceScope cloth = room.Alive(top, Movement.Sway(7, 7, foot.Z));
        using Scope turned = room.Tilted(top, foot.X > 0 ? MathF.PI / 2 : -MathF.PI / 2);
        room.Peak(default, .62f, 1.1f, color, Palette.Light(color));
    }
}

/*
 * Dresses a wrecked deck as a toll gate by laying its own work over that of WreckDeck. Both
 * overrides call the base first, so the toll line, coins and striped bars land on top of a
 * finished deck. The ground is flat paint in Brush coordinates, while Dress builds solid pieces in
 * the room.
 */
using Quillmoor.Art.Rooms.Dungeons.Scenes;
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Lairs;

/// <summary>The ship has run aground on a ford, and its captain takes toll from whoever must pass.</summary>
internal sealed class TollShip() : WreckDeck(new(0xD0987C, 0xA06C7C, 0x8070A8, 0xFFD0A0, 0xE8636A, (0xFFA070, 0x7A4088)))
{
    private const uint Red = 0xD8485A;

    public override void PaintGround(Brush brush, ref Dice dice)
    {
        const float Line = -12.2f;
        base.PaintGround(brush, ref dice);
        brush.Block(-4.6f, Line + .1f, 9.2f, .6f, 0, Palette.Dark(Colors.Floor, .5f), .4f);
        // Twelve tiles of .77 run from -4.6 to 4.64, red on even i and paper on odd, and cover the
        // shadow block but for a strip along one edge.
        for (int i = 0; i < 12; i++) brush.Block(-4.6f + i * .77f, Line, .77f, .6f, 0, Palette.Mix(i % 2 == 0 ? Red : Palette.Paper, Colors.Floor,
            .25f));
        // The factor i % 2 * 2 - 1 is -1 or 1 in turn, so thirteen coins fall on either side and
        // the middle stays bare.
        for (int i = 0; i < 26; i++)
        {
            (float x, float y) = (dice.Roll(1.6f, 4.2f) * (i % 2 * 2 - 1), Line + dice.Roll(.5f, 3.4f));
            brush.Disc(x + .02f, y + .06f, .15f, Palette.Dark(Colors.Floor, .6f), .6f);
            brush.Disc(x, y, .15f, Palette.Lamp);
            brush.Disc(x - .02f, y - .02f, .09f, Palette.Butter);
        }
    }

    public override void Dress(RoomKit room)
    {
        base.Dress(room);
        HatAndNose.Hang(room, V(0, 3.45f, Stage.Far + 1.55f), .9f);
        foreach (int side in Sides)
        {
            using Scope scope = room.At(side * 2.55f, 0, Stage.Far + 1.9f);
            room.Box(V(0, .55f, 0), V(.6f, 1.1f, .6f), Palette.Oak, .06f, Palette.Maple);
            using (room.Tilted(V(side * -.1f, 1.05f, .1f), -side * .55f))
                for (int i = 0; i < 5; i++) room.Box(V(0, .2f + i * .42f, 0), V(.2f, .42f, .2f), i % 2 == 0 ? Red : Palette.Paper, .03f);
            room.Gold(V(side * .95f, 0, .3f), 1.4f, .75f);
        }
    }
}

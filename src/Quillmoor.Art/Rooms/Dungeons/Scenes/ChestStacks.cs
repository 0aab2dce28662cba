/*
 * Fills a Vault room with a pile of chests, one of them with a face, and paints a huge open
 * account book on the floor. Landmark builds the pile from the bottom up and keeps its moving
 * parts for last, while PaintMiddle draws the book around its own middle and lets one scope place
 * and turn it.
 */
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Scenes;

/// <summary>Chests piled up to the ceiling, some of which look back.</summary>
internal sealed class ChestStacks() : Vault(new(0xB890AC, 0x8C64A0, 0x7460A4, 0xFFD098, Palette.Lamp))
{
    public override void Landmark(RoomKit room)
    {
        for (int i = -1; i <= 1; i++) room.Chest(V(i * 1.2f, 0, .2f), Palette.Cloth[i + 1], 1.26f);
        // With the row below, this takes entries 0 to 2, 3 and 5 of Palette.Cloth, which must
        // therefore hold at least six.
        foreach (int side in Sides) room.Chest(V(side * 1.15f, 1.05f, 0), Palette.Cloth[side + 4], 1.1f);
        Vector3 top = V(0, 1.05f, -.1f);
        room.Box(top + V(0, .3f, 0), V(1.5f, .6f, .9f), Palette.Oak, .06f, Palette.Maple);
        room.Fill(0, 3, 2.2f, Palette.Lamp, 1, 1.3f);
        using LightScope light = room.Shining();
        room.Plate(top + V(0, .85f, .3f), 1.35f, .7f, 0xC94B63, Palette.Ink);
        room.Blob(top + V(.2f, .45f, .5f), .5f, .7f, Palette.Rose, 9);
        using PieceScope lid = room.Alive(top, Movement.Bob(.13f, 5));
        // The lid scope lasts to the end of the method, so the lid, teeth and eyes bob as one,
        // while the mouth and tongue drawn before it stay still.
        room.Doorway(top + V(0, 1.05f, .4f), 1.55f, .85f, Palette.Oak, Palette.Maple);
        for (int i = -2; i <= 2; i++) room.Peak(top + V(i * .28f, 1.05f, .41f), .26f, -.24f, Palette.White);
        foreach (int side in Sides) room.Blob(top + V(side * .3f, 1.45f, .42f), .4f, .44f, Palette.Butter, 9);
        room.Eyes(top + V(0, 1.43f, .43f), .56f, .24f);
    }

    /// <summary>The great account, too large for any desk: a page for what came in, and none for what went out.</summary>
    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        uint page = Palette.Mix(Palette.Parch, Colors.Floor, .45f), ink = Palette.Mix(Palette.Mauve, page, .35f);
        using Brush.Scope turned = brush.At(0, -6.6f, 1, -4);
        brush.Block(-3.5f, -4.1f, 7.05f, 8.5f, .3f, Palette.Dark(Colors.Floor, .5f), .6f);
        brush.Block(-3.5f, -4.2f, 7, 8.4f, .3f, Palette.Mix(0xB8505C, Colors.Floor, .2f));
        foreach (int side in Sides)
        {
            // The pages stop .03 short of the middle on either side. The dark strip painted last
            // covers that gap.
            brush.Block(side < 0 ? -3.25f : .03f, -3.95f, 3.22f, 7.9f, .16f, Palette.Light(page, .3f), page);
            for (int i = 0; i < 15; i++)
            {
                float x = side < 0 ? -2.9f : .4f, y = -3.45f + i * .48f;
                brush.Block(x, y + .28f, 2.5f, .03f, 0, ink, .4f);
                brush.Block(x, y, dice.Roll(.7f, 1.5f), .12f, .06f, ink, .55f);
                // The short bars start at 1.95 and are at most .55 long, so they end no farther
                // than the 2.5 of the ruled line. Both pages are filled in the same way.
                brush.Block(x + 1.95f, y, dice.Roll(.3f, .55f), .12f, .06f, 0xC8606C, .6f);
            }
        }

        brush.Block(-.14f, -3.95f, .28f, 7.9f, .1f, Palette.Dark(page, .3f), .35f);
    }
}

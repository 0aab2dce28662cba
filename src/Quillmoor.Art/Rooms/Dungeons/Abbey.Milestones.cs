/*
 * Builds the abbey's large set piece out of turned, boxed and flat shapes. Milestone reads Variant
 * and hands the room to one of three builders: a fountain, a lectern, or a row of saints for
 * whatever variant is left. They take their stone and water colours from the theme, so they change
 * with it. Each builder closes with a Fill of light in front of its piece.
 */
using System.Numerics;
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

internal partial class Abbey
{
    public override void Milestone(RoomKit room)
    {
        if (Variant == Variant.Road) Fountain(room);
        else if (Variant == Variant.Pools) Lectern(room);
        else Saints(room);
    }

    /// <summary>Where all the water comes from. Nobody has found the tap.</summary>
    private void Fountain(RoomKit room)
    {
        // Profile points are radius and height. The lip turns inward to radius 1.8 at height .5,
        // and the water below has radius 1.85 at that height, so it tucks into the stone without a
        // gap.
        room.Turned([new(2, 0), new(2.05f, .5f), new(1.95f, .65f), new(1.8f, .5f)], Mood.Wall, 20, Stone);
        room.Turned([new(.42f, 0), new(.26f, .8f), new(.3f, 1.5f), new(1.15f, 1.8f), new(1.2f, 1.95f), new(1.05f, 1.85f)], Mood.Wall, 16, Stone);
        room.Turned([new(.2f, 1.8f), new(.16f, 2.6f), new(.6f, 2.8f), new(.62f, 2.92f), new(.5f, 2.86f)], Mood.Wall, 12, Stone);
        using LightScope light = room.Shining(1.1f);
        room.Ball(V(0, .5f, 0), V(1.85f, .08f, 1.85f), Water, 18, 4, top: 0xB8F4F0);
        room.Ball(V(0, 1.86f, 0), V(1.08f, .08f, 1.08f), Water, 14, 4, top: 0xB8F4F0);
        // Five falls stand .62 radians apart, from -1.24 to 1.24, so they cover the front. The
        // lower ribbon starts just outside the bowl's rim (1.22 against 1.2) and drops 1.35 to
        // .55, barely above the basin's water at .5.
        for (int i = -2; i <= 2; i++)
            using (room.At(0, 0, 0, i * .62f))
            {
                room.Ribbon(V(0, 1.9f, 1.22f), u => new(.05f * MathF.Sin(u * 5), -1.35f * u), 4, .3f, 0xC8F8F8, .2f, Water);
                room.Ribbon(V(0, 2.88f, .64f), u => new(0, -1 * u), 3, .2f, 0xC8F8F8, .12f, Water);
            }

        foreach (int side in Sides)
            using (room.Alive(V(side * .7f, .55f, 1.4f), Movement.Pulse(.14f, 11, side))) room.Oval(V(side * .7f, .58f, 1.4f), .6f, .3f,
                Palette.White, 9);
        room.Fill(0, 2.2f, 2.2f, Mood.Accent, .9f, 1.3f);
    }

    /// <summary>The sermon was never finished, and the candles are still waiting for the end.</summary>
    private void Lectern(RoomKit room)
    {
        Dais(room, Stone);
        room.Turned(V(0, .5f, 0), [new(.6f, 0), new(.4f, .2f), new(.3f, .9f), new(.55f, 1.15f)], Palette.Walnut, 10, Palette.Oak);
        // Inside this tilt the book lies in its own plane, and z counts off the paper: pages at
        // .02, writing at .03, ribbon at .05. Keep that order, or the layers sink into each other.
        using (room.At(V(0, 2.05f, .25f), V(-.6f, 0, 0)))
        {
            room.Box(V(0, 0, -.1f), V(2.9f, 1.6f, .16f), 0x8A3A5A, .05f, Palette.Coral);
            using LightScope light = room.Shining();
            foreach (int side in Sides)
            {
                room.Plate(V(side * .68f, 0, .02f), 1.3f, 1.4f, Palette.Parch, Palette.White);
                // Six lines run from .45 down to -.45. On the right page those after the third get
                // width 0, which leaves the sermon unfinished.
                for (int i = 0; i < 6; i++) room.Plate(V(side * .68f, .45f - i * .18f, .03f), side > 0 && i > 2 ? 0 : .95f, .055f, Palette.Mauve);
            }

            using (room.Alive(V(.1f, .5f, .05f), Movement.Sway(5, 4))) room.Plate(V(.1f, -.25f, .05f), .13f, 1.5f, Mood.Accent);
        }

        foreach (int side in Sides)
        {
            Vector3 foot = V(side * 2.05f, 0, .2f);
            room.Turned(foot, [new(.4f, 0), new(.12f, .2f), new(.08f, 2.1f)], Palette.BrassDark, 8, Palette.Lamp);
            for (int i = -1; i <= 1; i++)
            {
                room.Rod(foot + V(0, 1.7f, 0), foot + V(i * .42f, 2.15f, 0), .05f, .05f, Palette.Brass, 5);
                room.Candle(foot + V(i * .42f, 2.15f, 0), .55f - i * i * .1f);
            }
        }

        room.Fill(0, 3, 2, Palette.Lamp, 1.1f, 1.3f);
    }

    /// <summary>They have turned to stone from listening.</summary>
    private void Saints(RoomKit room)
    {
        for (int i = -1; i <= 1; i++)
        {
            using Scope scope = room.At(i * 1.45f, 0, i == 0 ? -.1f : .3f, 0, i == 0 ? 1.15f : .92f);
            room.Box(V(0, .3f, 0), V(1.25f, .6f, 1), Mood.Wall, .07f, Stone);
            room.Turned(V(0, .6f, 0), [new(.56f, 0), new(.4f, .9f), new(.46f, 1.35f), new(.16f, 1.62f)], Mood.Wall, 12, Palette.Light(Stone, .3f));
            room.Ball(V(0, 2.45f, .05f), V(.32f, .36f, .32f), Stone, 12, 8, top: Palette.Light(Stone, .4f));
            foreach (int side in Sides) room.Rod(V(side * .42f, 1.75f, .15f), V(side * .05f, 1.7f, .55f), .13f, .11f, Palette.Light(Stone, .1f), 7);
            using LightScope light = room.Shining(1.15f);
            using (room.Alive(V(0, 2.5f, -.28f), Movement.Bob(.06f, 4, i * .3f))) room.Hoop(V(0, 2.5f, -.28f), .55f, .12f, Palette.Lamp, 18);
            // Each lid starts .08 left of its eye and runs .16, so it is centred; the sine lowers
            // its middle by .05, which reads as a closed eye.
            foreach (int side in Sides) room.Ribbon(V(side * .13f - .08f, 2.45f, .38f), u => new(.16f * u, -.05f * MathF.Sin(u * MathF.PI)), 4, .04f,
                Palette.Ink);
        }

        // The remainder of i * 5 by 3 runs 0, 2, 1, so heights go .3, .54, .42 and repeat, uneven
        // without a roll of the dice.
        for (int i = 0; i < 8; i++) room.Candle(V((i - 3.5f) * .55f, 0, 1.1f + i % 2 * .2f), .3f + i * 5 % 3 * .12f);
        room.Fill(0, 2.4f, 2.2f, Mood.Accent, 1, 1.3f);
    }
}

/*
 * Shows the interface kit twice on one page: on the left a sample window pieced together at fixed
 * coordinates, on the right every sprite by name. Window must run first, because Paint then shifts
 * the canvas and lays out the right side with a second SheetPage of its own. Both halves get their
 * sprites from GameSprites.Paint.
 */
using Quillmoor.Art;
using Quillmoor.Art.Interface;
using SkiaSharp;

namespace Quillmoor.Workbench.Sheets;

/// <summary>Every part of the interface kit, and a window put together from them.</summary>
public static class KitSheet
{
    public static Picture Paint() => SheetPage.Paint(1480, 1800, Palette.Dusk, page =>
    {
        Window(page);
        page.Canvas.Translate(730, 0);
        SheetPage flow = new(page.Canvas, 750);
        foreach (string name in KitSprites.Names)
        {
            SpritePicture sprite = GameSprites.Paint(name);
            // Each side is capped by itself, so a sprite of 400 by 100 gets a place of 340 by 100.
            float wide = Math.Min(sprite.Width, 340), high = Math.Min(sprite.Height, 130);
            flow.Sprite(sprite, flow.Next(wide, high, name));
        }
    });

    private static void Window(SheetPage page)
    {
        void Put(string name, float x, float y, float wide, float high, uint tint = Palette.White, float alpha = 1) =>
            page.Sprite(GameSprites.Paint(name), SKRect.Create(x, y, wide, high), tint, alpha);

        foreach (float x in (float[])[87, 619]) Put("rope", x, 0, 14, 104);
        // Later parts cover earlier ones, so the order runs from the shade up to the board, the
        // sheet and the ribbon.
        Put("shade", 0, 80, 720, 1130, 0x1E0F2A, .55f);
        Put("board", 24, 92, 672, 1090);
        Put("sheet", 37, 133, 646, 1036);
        Put("ribbon", 150, 58, 420, 90);
        foreach (float x in (float[])[32, 670]) foreach (float y in (float[])[101, 1157]) Put("stud", x, y, 18, 18);
        Put("close", 640, 74, 62, 62);
        string[] tones = ["leaf", "honey", "coral", "sky", "violet", "wood", "off"];
        for (int i = 0; i < tones.Length; i++)
        {
            // Four to a row: tone 5 stands at 212, 260 and is 62 high. Its pressed twin is 180
            // lower, clear of both rows.
            Put("button-" + tones[i], 60 + i % 4 * 152, 170 + i / 4 * 90, 142, 54 + i % 4 * 8);
            Put("button-" + tones[i] + "-pressed", 60 + i % 4 * 152, 350 + i / 4 * 90, 142, 54 + i % 4 * 8);
        }

        for (int i = 0; i < 6; i++) Put("slot-" + i, 60 + i * 101, 540, 92, 92);
        // Slot 4 starts at 464, 540; this frame goes 7 beyond it on each side, hence 92 + 14 =
        // 106.
        Put("slot-chosen", 60 + 4 * 101 - 7, 533, 106, 106);
        Put("card", 60, 650, 290, 120);
        Put("card-chosen", 360, 650, 290, 120);
        for (int i = 0; i < 4; i++) Put(i % 2 == 0 ? "row-even" : "row-odd", 60, 790 + i * 43, 290, 38);
        uint[] fills = [Palette.Leaf, Palette.Sky, Palette.Lamp, Palette.Coral];
        for (int i = 0; i < 4; i++)
        {
            Put("gauge-trough", 370, 796 + i * 43, 260, 28 - i * 3);
            // Stays 3 inside the trough at the left, top and bottom, while both get thinner: the
            // last trough is 19 high and its fill 13.
            Put("gauge-fill", 373, 799 + i * 43, 160, 22 - i * 3, fills[i]);
        }

        Put("scroll-track", 656, 650, 16, 320);
        Put("scroll-thumb", 654, 670, 20, 120);
        Put("notice", 60, 980, 580, 80);
        Put("input", 60, 1080, 280, 54);
        Put("purse", 360, 1086, 146, 40);
        Put("bubble", 520, 1070, 120, 80);
        Put("tab-on", 60, 1190, 148, 62);
        Put("tab-off", 215, 1198, 148, 54);
    }
}

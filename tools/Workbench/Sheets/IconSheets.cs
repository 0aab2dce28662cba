/*
 * Draws icons onto the page's brush; which icon appears depends on the name alone, so each loop
 * has only to build names and ask the page for places.
 */
using Quillmoor.Art;
using Quillmoor.Art.Icons;

namespace Quillmoor.Workbench.Sheets;

public static class IconSheets
{
    /// <summary>Every recipe once, in its usual colours.</summary>
    public static Picture Shapes() => SheetPage.Paint(1200, (IconPictures.Shapes.Count / 13 + 1) * 96, 0xFBE7C2, page =>
    {
        foreach (string name in IconPictures.Shapes) IconPictures.Draw(page.Brush, name, page.Next(64, 64, name));
    });

    /// <summary>The same shapes with numbers, and as skills.</summary>
    public static Picture Variants() => SheetPage.Paint(1200, 1000, 0xFBE7C2, page =>
    {
        foreach (string name in (string[])["sword", "helm", "armor", "potion", "ring", "gem", "staff", "shield"])
        {
            // The two-digit format gives item_sword_01 to item_sword_14.
            for (int i = 1; i <= 14; i++) IconPictures.Draw(page.Brush, $"item_{name}_{i:00}", page.Next(64, 64));
            page.Line();
        }

        foreach (string name in (string[])["stone", "sword", "bolt", "shield", "moon", "heart"])
            for (int i = 1; i <= 2; i++) IconPictures.Draw(page.Brush, $"rune_{name}_{i}", page.Next(64, 64));
        page.Line();
        string[] elements = ["fire", "ice", "storm", "nature", "holy", "shadow", "steel"];
        Dice dice = new("skills");
        for (int i = 0; i < 42; i++)
        {
            // The elements take turns while the dice pick the shape, so 42 skills show each of the
            // seven elements six times.
            string name = $"skill_{elements[i % elements.Length]}_{dice.Pick([.. IconPictures.Shapes])}";
            IconPictures.Draw(page.Brush, name, page.Next(72, 72));
        }
    });
}

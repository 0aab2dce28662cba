/*
 * Paints one page with the sprites that GameSprites lists, in alphabetical order, followed by the
 * names that Numbered builds from their parts. Each name is painted, scaled, given a place by the
 * page's flow and drawn there.
 */
using Quillmoor.Art.Interface;

namespace Quillmoor.Workbench.Sheets;

/// <summary>Every sprite that the game asks for by name.</summary>
public static class SpriteSheet
{
    public static Picture Paint() => SheetPage.Paint(1500, 3300, 0xFBE7C2, page =>
    {
        foreach (string name in GameSprites.Names.Order(StringComparer.OrdinalIgnoreCase).Concat(Numbered()))
        {
            SpritePicture sprite = GameSprites.Paint(name);
            // Both sides share one factor, which keeps the proportions, and the 1 keeps small
            // sprites from being enlarged.
            float scale = Math.Min(1, 110 / Math.Max(sprite.Width, sprite.Height));
            // The prefixes are cut because a long caption would widen its cell.
            page.Sprite(sprite, page.Next(sprite.Width * scale, sprite.Height * scale, name.Replace("ui_img_", "").Replace("ui_icn_", "")));
        }
    });

    private static IEnumerable<string> Numbered()
    {
        // Six endings for each grade make 36 names, from ui_icon_rarity_grade1 to
        // ui_icon_rarity_grade6_h_bg.
        for (int grade = 1; grade <= 6; grade++)
            foreach (string end in (string[])["", "_frame", "_bg", "_h", "_h_frame", "_h_bg"])
                yield return $"ui_icon_rarity_grade{grade}{end}";
        foreach (string grade in (string[])["d", "c", "b", "a", "s", "sr", "q"]) yield return "ui_img_grade_" + grade;
        // The digit is the outer loop, so the same digit of all five sets stands side by side.
        for (int digit = 0; digit < 10; digit++)
            foreach (string set in (string[])["ui_nunber_w", "ui_nunber_r", "ui_nunber_y", "ui_nunber_g", "ui_img_Number_point_"])
                yield return set + digit;
        foreach (string other in (string[])["ui_img_Number_point_plus", "ui_img_Number_point_p", "ui_innview_sign_lobby", "ui_innview_sign_pub",
                     "ui_innview_sign_blacksmith", "menu_people", "menu_bag", "menu_inn", "menu_portal", "menu_shop"])
            yield return other;
    }
}

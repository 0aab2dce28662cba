/*
 * Makes one gallery page per language, all from the single layout in Page, so that only the texts
 * and the Language set on the page differ. The title serves twice, as the sign's heading and in
 * the name field. The row "Shared" has the same characters on each page, which makes the glyphs
 * chosen for a language easy to compare.
 */
namespace Quillmoor.Workbench.Gallery;

/// <summary>One window in several scripts. The characters in the last row have another form in each language.</summary>
public static class LanguagePages
{
    /// <summary>
    /// The buttons fill Inside exactly: 220 wide at -150 reaches from -260 to -40, 280 wide at 120
    /// from -20 to 260. A longer label has to fit these widths.
    /// </summary>
    private const int Inside = 520, ButtonsY = -300;

    public static IEnumerable<GalleryPage> All =>
    [
        Page("English", "en", "Welcome to the inn", "Later", "Stay the night",
            "A warm room and [3E8A3A]hot stew[-] are waiting. Mind the dragon on the roof: it sleeps until noon, and the room costs 120 gold."),
        Page("Korean", "ko", "여관에 어서 오세요", "나중에", "하룻밤 묵기",
            "따뜻한 방과 [3E8A3A]뜨거운 스튜[-]가 기다리고 있어요. "
            + "지붕 위의 용은 정오까지 자니까 조심하세요. 방값은 120 골드입니다."),
        Page("Japanese", "ja", "宿屋へようこそ", "あとで", "一晩泊まる",
            "暖かい部屋と[3E8A3A]熱いシチュー[-]が待っています。"
            + "屋根の上の竜は昼まで寝ているので、気をつけて。宿代は120ゴールドです。"),
        Page("Chinese", "zh", "欢迎光临客栈", "以后再说", "住一晚",
            "温暖的房间和[3E8A3A]热腾腾的炖菜[-]正等着你。小心屋顶上的龙：它一直睡到中午。房费是120金币。"),
    ];

    private static GalleryPage Page(string name, string language, string title, string no, string yes, string story) =>
        new("Text " + name, screen => Scene.Build(() => Kit.Sign(name, 620, 760, title, null,
            Kit.Slot("Bed", 128, 2, "bed", 3).At(0, 215),
            Kit.Text("Story", 27, story, width: Inside, height: 190).At(0, 30),
            Kit.Field("Name", Inside, TextRule.UserName, title).At(0, -110),
            Kit.Title("Shared", 44, "直 骨 角 今 令", color: Hue.Lamp, outline: 5).At(0, -192),
            Kit.Button("No", 220, Tone.Wood, text: no).At(-150, ButtonsY),
            Kit.Button("Yes", 280, Tone.Leaf, text: yes, icon: "tick").At(120, ButtonsY)), screen))
        { Language = language };
}

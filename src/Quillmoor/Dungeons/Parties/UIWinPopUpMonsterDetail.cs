/*
 * Shows one monster in a pop-up that only has to be read and closed. Create pushes the window,
 * lets Init fill it from the hero data and then shows it. Init writes into labels that Layout has
 * assigned while building the tree, and ShowStat fills one pair of name and number for each of the
 * four stats. The OK button and the frame of the pop-up close it through the same handler.
 */
namespace Quillmoor;

/// <summary>A monster's name, character and main stats.</summary>
public sealed class UIWinPopUpMonsterDetail : UiWindow
{
    /// <summary>
    /// WordsWidth is what the icon and three margins leave of the card's width, so a wider icon
    /// narrows the text.
    /// </summary>
    private const int Margin = 18, CardHeight = 150, WordsWidth = Kit.PopUpInside - StandardIconHandler.Size - Margin * 3, CharacterFont = 22;

    public StandardIconDefaultHolder MonsterIcon;
    public Label MonsterNameLabel, MonsterCharacterLabel, ConfirmButtonLabel;
    public Label AttackLabel, AttackValueLabel, P_DefenceLabel, P_DefenceValueLabel, M_DefenceLabel, M_DefenceValueLabel, HPLabel, HPValueLabel;

    public static UIWinPopUpMonsterDetail Create(HeroData data)
    {
        UIWinPopUpMonsterDetail window = Push<UIWinPopUpMonsterDetail>();
        window.Init(data);
        window.Show();
        return window;
    }

    private void Init(HeroData monster)
    {
        MonsterIcon.Icon.UpdateFrom(monster, forDisplay: false);
        MonsterIcon.Icon.SetClickHandler(null);
        MonsterNameLabel.Text = Game.HeroNameLangSpec.FindByName(monster.HeroSpec.UiNameId);
        MonsterCharacterLabel.Text = Game.HeroPersonailtyDescLangSpec.FindByName(monster.HeroSpec.Personality);
        ConfirmButtonLabel.Text = ConstString.Confirm;

        ActorParameter stats = monster.Parameters;
        // Only the attack depends on the monster's type, and each type other than Magical is
        // labelled physical. Both defences are shown for each monster.
        ParamType attack = monster.HeroType == HeroType.Magical ? ParamType.MagicalAtk : ParamType.PhysicalAtk;
        ShowStat(AttackLabel, AttackValueLabel, attack, stats.Attack(heroOnly: true, monster.HeroType));
        ShowStat(P_DefenceLabel, P_DefenceValueLabel, ParamType.PhysicalAC, stats.Defence(heroOnly: true, HeroType.Physical));
        ShowStat(M_DefenceLabel, M_DefenceValueLabel, ParamType.MagicalAC, stats.Defence(heroOnly: true, HeroType.Magical));
        ShowStat(HPLabel, HPValueLabel, ParamType.HP, stats.MaxHP(heroOnly: true));
    }

    private static void ShowStat(Label name, Label number, ParamType stat, float value)
    {
        name.Text = Game.StatNameSpec.FindByType(stat);
        // Convert.ToInt32 rounds to the nearest whole number and halves to the even one, so 1234.5
        // becomes 1234, written "1,234" where the culture groups with commas. A value beyond the
        // range of int throws.
        number.Text = Convert.ToInt32(value).ToString("#,##0", CultureInfo.CurrentCulture);
    }

    [Layout("UI2/Window/PopUp/WinPopUpMonsterDetail")]
    private static SceneObject Layout()
    {
        // The window must exist before the tree, since the calls below store the labels in its
        // fields as they build them.
        UIWinPopUpMonsterDetail win = new() { MonsterIcon = new() { IconType = HandlerType.Hero } };
        return Kit.PopUp(win, win.OnButtonClicked_Base_Close,
            Kit.Card("Monster", Kit.PopUpInside, CardHeight, Kit.Horizontal("Parts", Margin,
                Kit.Box("Icon", StandardIconHandler.Size, StandardIconHandler.Size).With(win.MonsterIcon),
                Kit.Text("Character", CharacterFont, width: WordsWidth, height: CardHeight - Margin, pivot: Pivot.Left, color: Hue.Plum)
                    .Into(out win.MonsterCharacterLabel))),
            Kit.Vertical("Stats", 0,
                Stat("Attack", "sword", isOdd: true, out win.AttackLabel, out win.AttackValueLabel),
                Stat("Defence", "shield", isOdd: false, out win.P_DefenceLabel, out win.P_DefenceValueLabel),
                Stat("Magic defence", "shield_sky", isOdd: true, out win.M_DefenceLabel, out win.M_DefenceValueLabel),
                Stat("Health", "heart", isOdd: false, out win.HPLabel, out win.HPValueLabel)),
            Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out win.ConfirmButtonLabel))).Into(out win.MonsterNameLabel);
    }

    private static SceneObject Stat(string name, string icon, bool isOdd, out Label label, out Label number)
    {
        // Into yields the label of the name; the number is a child of the row and is found by its
        // name "Number", which Kit.Row has to keep.
        SceneObject row = Kit.Row(name, Kit.PopUpInside, isOdd, icon).Into(out label);
        row.FindObject("Number")!.Into(out number);
        return row;
    }

    [Sample]
    private static void Sample() => Create(HeroDataManager.CreateDummyHeroData(Game.HeroSpec.HeroList.First(spec => spec.IsBoss), level: 15));
}

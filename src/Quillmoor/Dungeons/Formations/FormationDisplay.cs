namespace Quillmoor;

/// <summary>The name and the picture of a formation.</summary>
public static class FormationDisplay
{
    public static string NameOf(FormationSpec spec) => Game.FormationUiNameLang.FindByName(spec.UIName);

    public static string LevelAndNameOf(FormationSpec spec) => $"{ShortLevel.Of(spec.Lv)} {NameOf(spec)}";

    /// <summary>Numbers the formation's positions on a grid that takes no taps.</summary>
    public static void Draw(StandardIconDefaultHolders grid, FormationSpec spec)
    {
        int number = 0;
        grid.SetClickHandler(null);
        foreach ((int index, StandardIconHandler icon) in grid.Icons.Index())
        {
            if (spec.PositionNumbers.Contains(index + 1)) icon.UpdateFormationNumber(++number);
            else icon.ClearAndShowUnavailableFormationBackgroundImage();
        }
    }

    /// <summary>Shows a member of a party, dimmed and labelled while busy or of the wrong grade; without one, a free position.</summary>
    public static void ShowMember(StandardIconHandler icon, HeroData? hero, HeroGrade gradeLimit)
    {
        icon.ClearAndShowBaseBackgroundImage();
        icon.SetBaseIcon(ClientConstants.FormationBackgroundSpriteName);
        icon.SetbuttonColorActiveInForce();
        icon.HeroStateLabelControl.SetLimitedGradeStatusOfHonorArena(gradeLimit);
        icon.HeroStateLabelControl.SetUpdatingStateLabelForHero();
        icon.HeroStateLabelControl.SetUpdatingBlindByHeroState();
        icon.UpdateFrom(hero, forDisplay: false);
    }
}

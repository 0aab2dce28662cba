/*
 * Runs the infinite dungeon's additions to the battle HUD: a score made of digit sprites, a usable
 * potion, the swapping of heroes and the wave caption. InitInfinite resets them at the start of a
 * stage. After that the Update and Set methods take new values from outside, while clicks open a
 * dialog whose answer arrives in UseHelpItem or ReplaceHero. These pass the change on to the
 * dungeon controller, the potion by way of the server.
 */
namespace Quillmoor;

// The score, the potion and the swapping of heroes in the infinite dungeon.
public sealed partial class BattleDungeonPlayingUI
{
    private const string DigitTemplate = "UI2/DamageDigitNormal", DigitSprite = "ui_img_Number_point_";
    private const int DigitOverlap = 3, DigitDepth = 100, InfiniteHelpItemX = 190;
    /// <summary>
    /// The potion's effect and the swap share this length, so both remaining times must be counted
    /// from 30000.
    /// </summary>
    private const float CoolDownMilliseconds = 30000;

    public SceneObject ScoreHolder, HelpItemPlus, HeroTagFader;
    public Label RemainLabel, HelpItemEffectLabel, HeroTagLabel, HeroTagCoolTimeLabel, CurrentWaveLabel;
    public StandardIconDefaultHolder HelpItemHolderButton;
    public Sprite HelpItemRemainTimeSprite, HeroTagCoolTimeSprite;
    public FadingNotice HelpItemEffect, HeroTagCoolTimeLabelBG, WaveGroup;

    /// <summary>
    /// Grows to the longest score so far. A shorter one switches the surplus sprites off, and
    /// ClearScore destroys them all.
    /// </summary>
    private readonly List<Sprite> _pointSprites = [];
    private string heroTagAvailableText = "";

    private static InfiniteDungeonController Infinite => Game.GlobalObjects.InfiniteDungeonBehaviourHandler;

    private static int LivingHeroCount => Infinite.GetEnteredHeroes().Count(hero => hero.Parameters.CurHP > 0);

    public void ClearScore()
    {
        foreach (Sprite digit in _pointSprites) digit.Owner.Destroy();
        _pointSprites.Clear();
    }

    /// <summary>The row of digits ends at its holder.</summary>
    public void SetScore(int score)
    {
        // Each character picks a sprite by its name, so the culture's group separator and the
        // final "p" need pictures too. In an English culture 1234 becomes "1,234p", which takes
        // six sprites.
        string text = $"{score:n0}p";
        while (_pointSprites.Count < text.Length) _pointSprites.Add(CommonProcedure.CreateInstanceUnder<Sprite>(ScoreHolder, DigitTemplate)!);
        float x = 0;
        // Goes from the last character to the first, because each position depends on the widths
        // to its right.
        for (int i = _pointSprites.Count - 1; i >= 0; i--)
        {
            Sprite digit = _pointSprites[i];
            digit.Owner.Active = i < text.Length;
            if (i >= text.Length) continue;
            digit.SpriteName = DigitSprite + text[i];
            digit.SizeToPicture();
            digit.Pivot = Pivot.Left;
            digit.Depth = DigitDepth;
            // x is the left edge of the digit, hence the left pivot, and the width must already be
            // that of the new picture. Three digits 20 wide start at -17, -34 and -51, so
            // neighbours overlap by 3.
            x -= digit.Width - DigitOverlap;
            digit.Owner.At(x, 0);
        }
    }

    /// <summary>
    /// The shade over the icon grows with the time gone: 7500 left gives 1 - 7500 / 30000 = .75. At
    /// zero it vanishes instead of staying full, and the plus returns to show that another potion
    /// can be chosen.
    /// </summary>
    public void UpdateHelpItemRemainTime(float remainMilliseconds)
    {
        HelpItemRemainTimeSprite.FillAmount = remainMilliseconds > 0 ? ElapsedShare(remainMilliseconds) : 0;
        if (remainMilliseconds <= 0) HelpItemPlus.Active = true;
    }

    /// <summary>
    /// Here the picture means readiness, so it ends full where the potion's shade ends empty. Each
    /// call with zero or less shows the notice again, so how often it appears is up to the caller.
    /// </summary>
    public void UpdateHeroTagCoolTime(float remainMilliseconds)
    {
        HeroTagCoolTimeSprite.FillAmount = remainMilliseconds > 0 ? ElapsedShare(remainMilliseconds) : 1;
        if (remainMilliseconds <= 0) ShowHeroTagNotice(heroTagAvailableText);
    }

    public void UpdateHeroRemainCountLabel() => RemainLabel.Text = $"{LivingHeroCount}/{Infinite.GetEnteredHeroes().Count}";

    public void ClearHelpItem() => HelpItemHolderButton.Icon.ClearAndShowBaseBackgroundImage();

    public void SetCurrentWaveLabel(int currentWave, bool isBonus)
    {
        string wave = isBonus ? ConstString.UI_Infinite_BonusWaveFormat : ConstString.UI_Infinite_CurrentWaveFormat;
        CurrentWaveLabel.Text = string.Format(wave, currentWave).ToUpper(CultureInfo.CurrentCulture);
        CurrentWaveLabel.Color = isBonus ? Color.White : Hue.Coral;
        CurrentWaveLabel.Gradient = isBonus ? Hue.Honey : null;
        // A bonus wave leaves the counter's caption on the last ordinary wave.
        if (!isBonus) MonsterCountLabel.Text = string.Format(ConstString.UI_Infinite_CurrentWaveFormat, currentWave);
        WaveGroup.Show();
    }

    public void OnUseHelpItemClicked() => UiWinPopUpSelectHelpItem.Create(UseHelpItem, ItemSubCategory.CombatConsumable, item: null, useBlur: false);

    public void OnHeroTagButtonClicked()
    {
        // The cool-down is checked first, so its notice wins when both reasons apply. The second
        // test refuses when the living heroes don't outnumber those in the fight: with 4 of each,
        // nobody is left to come in.
        if (!Infinite.CanTagHero()) ShowHeroTagNotice("[FFFFFF]" + ConstString.UI_Infinite_HeroTagCoolTimeNoti);
        else if (LivingHeroCount <= Level.LiveFriendCount) ShowHeroTagNotice("[FF2A2A]" + ConstString.UI_Infinite_CannotTagAnyMore);
        else
        {
            // Stays on behind the dialog until ReplaceHero takes it off, which it does before it
            // looks at its arguments, so also when they are null.
            HeroTagFader.Active = true;
            UiWinPopupHeroTagDialog.Create(CurrentStage, ReplaceHero);
        }
    }

    private static float ElapsedShare(float remainMilliseconds) => 1 - remainMilliseconds / CoolDownMilliseconds;

    private void InitInfinite()
    {
        // Moves the common potion from x 268 to 190, because the usable one stands at 268 in this
        // mode.
        HelpItemHolder.Owner.At(InfiniteHelpItemX, ToolRowY);
        ClearHelpItem();
        HelpItemHolderButton.Icon.SetClickableEvenWithNullData();
        HelpItemHolderButton.Icon.SetClickHandler((_, _) => OnUseHelpItemClicked());
        HeroTagFader.Active = false;
        HeroTagLabel.Text = ConstString.UI_InfiniteDungeon_TagHero;
        // Must be set before UpdateHeroTagCoolTime(0) below, which already shows this text.
        heroTagAvailableText = "[32FF00]" + ConstString.UI_Infinite_HeroTagAvailable;
        MonsterCountLabel.Text = ConstString.UI_Infinite_CurrentWave;
        ClearScore();
        SetScore(0);
        ScoreHolder.Active = false;
        UpdateHelpItemRemainTime(0);
        UpdateHeroTagCoolTime(0);
        UpdateHeroRemainCountLabel();
    }

    private void UseHelpItem(ItemGenBaseSpec? spec)
    {
        if (spec is null) return;
        // Everything that changes the game or the HUD waits in the callback of the server call.
        // Until it runs, the inventory, the icon and the plus stay as they are.
        Game.Network.InfiniteDungeon.UseHelpItem(spec.UniqueIndex, () =>
        {
            Infinite.UseHelpItem(spec);
            HelpItemHolderButton.Icon.UpdateFrom(spec, setAsReward: true);
            Game.PlayerData.InventoryData.RemoveMiscItem(spec.UniqueIndex, 1);
            HelpItemPlus.Active = false;
            string effect = HelpItemStringMaker.HelpItemDescription(spec, isMultiLine: false);
            HelpItemEffectLabel.Text = string.Format(ConstString.UI_Infinite_HelpItemDesc, effect, CoolDownMilliseconds / 1000);
            HelpItemEffect.Show();
        });
    }

    private void ReplaceHero(HeroData? dest, HeroData? src)
    {
        HeroTagFader.Active = false;

        // The list may outlast the fight.
        if (dest is not null && src is not null && InfiniteGroup.Active) Infinite.ReplaceHero(dest, src);
    }

    private void ShowHeroTagNotice(string text)
    {
        HeroTagCoolTimeLabel.Text = text;
        HeroTagCoolTimeLabelBG.Show();
    }
}

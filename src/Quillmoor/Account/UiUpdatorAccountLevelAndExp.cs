/*
 * Draws the account level as a row of digit sprites and the experience as a filled bar. Once the
 * inn is ready, it subscribes to both events and then draws once by itself, since the events
 * report only later changes.
 */
namespace Quillmoor;

/// <summary>The account's level in digits of their own, and its way to the next one.</summary>
public sealed class UiUpdatorAccountLevelAndExp : SceneComponent
{
    private const int DigitOverlap = 3;

    public SceneObject LevelDigitParent;
    public Sprite ExpSprite;
    /// <summary>
    /// Grows to the longest level shown and is reused; sprites beyond the current digits get an
    /// empty picture name.
    /// </summary>
    private readonly List<Sprite> levelDigitSprites = [];

    protected override void Started() => GameInitializer.WhenInnIsReady(() =>
    {
        EventProcedure events = Game.EventProcedure;
        events.AccountLevelUp += UpdateLevelLabel;
        events.AccountExpChanged += UpdateExp;
        UpdateLevelLabel(Game.PlayerData.AccountData.AccountLevel);
        UpdateExp();
    });

    private void UpdateLevelLabel(int level)
    {
        string digits = level.ToString(CultureInfo.InvariantCulture);
        while (levelDigitSprites.Count < digits.Length)
        {
            Sprite made = new() { Depth = ExpSprite.Depth + 1, Pivot = Pivot.Left };
            new SceneObject("Digit", LevelDigitParent).Add(made);
            levelDigitSprites.Add(made);
        }

        float x = 0;
        for (int i = 0; i < levelDigitSprites.Count; i++)
        {
            Sprite sprite = levelDigitSprites[i];
            sprite.SpriteName = i < digits.Length ? "ui_img_number_level_" + digits[i] : "";
            sprite.SizeToPicture();
            sprite.Owner.LocalPosition = new(x, 0, 0);
            // The next digit starts 3 before this one ends, so that neighbours overlap.
            if (i < digits.Length) x += sprite.Width - DigitOverlap;
        }

        Vector3 at = LevelDigitParent.LocalPosition;
        // Adds back the overlap that the last digit doesn't have, then centres the row. Two digits
        // of width 20 give x = 34, a row of 37 and a position of -18.5.
        LevelDigitParent.LocalPosition = at with { X = -(x + DigitOverlap) / 2 };
    }

    private void UpdateExp() => ExpSprite.FillAmount = AccountProcedure.GetExpRatio();
}

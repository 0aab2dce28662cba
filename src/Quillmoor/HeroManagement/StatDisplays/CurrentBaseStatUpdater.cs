/*
 * Fills its rows with a hero's values for the category in Type, which has to be set before
 * UpdateForm reads it. StatRows does the walking; the overrides here change only the text of mana
 * gain and add the maximum to mastery rows. Those maxima appear only if BuildWithMaxima has made
 * labels for them.
 */
namespace Quillmoor;

/// <summary>A hero's present stats of one category.</summary>
public sealed class CurrentBaseStatUpdater : StatRows
{
    /// <summary>Empty, or one for each row: the highest that a mastery can reach.</summary>
    public List<Label?> MaxValueLabelList = [];

    public Label? AbbreviationDescLabel;
    public CurrentBaseStatType Type;

    public void SetType(CurrentBaseStatType type) => Type = type;

    public void UpdateForm(HeroData heroData)
    {
        AbbreviationDescLabel?.Owner.Active = Game.Language != LanguageType.Korean;
        Fill(heroData, CurrentBaseStatTypeProcedure.GetTypeList(Type), Type is CurrentBaseStatType.Summary or CurrentBaseStatType.BattlePower);
    }

    public override void Clear()
    {
        base.Clear();
        // Row 0 is skipped here as it is in the base method.
        foreach (Label? most in MaxValueLabelList.Skip(1)) most?.Text = "";
        AbbreviationDescLabel?.Text = "";
    }

    /// <summary>Rows that read like "12 / 40".</summary>
    public SceneObject BuildWithMaxima(string name, int width, int rowCount)
    {
        // The slash gets what the two numbers leave: 110 - 2 * 48 = 14.
        const int valueWidth = 110, numberWidth = 48, slashWidth = valueWidth - numberWidth * 2, font = 19;
        SceneObject made = Build(name, width, rowCount, valueWidth);
        foreach (Label value in ValueLabelList)
        {
            // The value is anchored at its right edge. In a row 300 wide that edge is at 140, so
            // the maximum starts at 92, the value now ends at 78, and the slash sits at 85 between
            // them.
            float mostLeft = value.Owner.LocalPosition.X - numberWidth;
            value.Width = numberWidth;
            value.Owner.At(mostLeft - slashWidth, 0);
            value.Owner.Parent!.With(
                Kit.Text("Of", font, "/", color: Hue.Second).At(mostLeft - slashWidth / 2f, 0),
                Kit.Text("Most", font, width: numberWidth, pivot: Pivot.Left, color: Hue.Second).At(mostLeft, 0).Into(out Label most));
            // Added in the order of ValueLabelList, because FillRow finds the maximum by the row's
            // index.
            MaxValueLabelList.Add(most);
        }

        return made;
    }

    protected override void Created() => AbbreviationDescLabel?.Text = ConstString.UI_StatAbbreviationDesc;

    /// <summary>
    /// The base text of points drops the fraction, so a mana gain of 2.5 would read 2.
    /// </summary>
    protected override string TextOf(float value, ParamType type, bool isPercent) =>
        type == ParamType.ManaGain ? value.ToString("G7", CultureInfo.CurrentCulture) : base.TextOf(value, type, isPercent);

    protected override void FillRow(HeroData hero, int row, ParamType type)
    {
        base.FillRow(hero, row, type);
        HeroSpec kind = hero.HeroSpec;
        int? most = type switch
        {
            ParamType.ExplorationPoint => kind.ExplorationMax,
            ParamType.BlacksmithPoint => kind.BlacksmithMax,
            ParamType.CookPoint => kind.CookMax,
            ParamType.AlchemyPoint => kind.AlchemyMax,
            ParamType.BuildPoint => kind.BuildMax,
            _ => null,
        };
        // Stats other than masteries leave the label as it is, and a row without such a label is
        // passed over.
        if (most is { } limit) MaxValueLabelList.ElementAtOrDefault(row)?.Text = limit.ToString("#,##0", CultureInfo.CurrentCulture);
    }
}

/*
 * Builds striped rows of name and value and fills them from a hero. Build or BuildRows must come
 * first, because Fill writes into the labels that they collect. For each stat Fill calls FillRow,
 * which takes the number from ValueOf, has TextOf turn it into text and writes both labels.
 * Subclasses choose the list of stats and override TextOf or FillRow for special rows.
 */
namespace Quillmoor;

/// <summary>Rows of a stat's name and its full value, with equipment and passives.</summary>
public abstract class StatRows : SceneComponent
{
    public const int RowHeight = 27;

    private const int Inset = 10, NameFont = 20, ValueFont = 21, ValueWidth = 84;

    /// <summary>
    /// The two lists run in parallel: the same index in both is the same row.
    /// </summary>
    public List<Label> NameLabelList = [], ValueLabelList = [];

    /// <summary>Three digits, whatever the size.</summary>
    public static string PercentText(float value) =>
        value.ToString(value >= 100 ? "000" : value >= 10 ? "00.0" : "0.00", CultureInfo.CurrentCulture) + "%";

    /// <summary>
    /// A stat that is not in points is a fraction and becomes a percentage: 0.125 gives (12.5,
    /// true), which PercentText writes as 12.5%.
    /// </summary>
    public static (float Value, bool IsPercent) ValueOf(HeroData hero, ParamType type)
    {
        ActorParameter stats = hero.Parameters;
        // Mana gain depends on the first active skill, so the hero must have at least one. A stat
        // that no case knows counts as 0.
        float value = type switch
        {
            ParamType.SumAtk => stats.Attack(heroOnly: false, hero.HeroType),
            ParamType.PhysicalAC => stats.Defence(heroOnly: false, HeroType.Physical),
            ParamType.MagicalAC => stats.Defence(heroOnly: false, HeroType.Magical),
            ParamType.HP => stats.MaxHP(heroOnly: false),
            ParamType.ManaMax => stats.MaxMana(heroOnly: false),
            ParamType.ManaGain => stats.ManaGain(heroOnly: false, hero.HeroSkill.ActiveSkillRows[0]!),
            ParamType.Hit => stats.Accuracy(heroOnly: false),
            ParamType.Dodge => stats.Dodge(heroOnly: false),
            ParamType.Critical => stats.Critical(heroOnly: false),
            ParamType.CriticalDmg => stats.CriticalDamage(heroOnly: false),
            ParamType.Block => stats.Block(heroOnly: false),
            ParamType.BlockDmg => stats.BlockReduceDamage(heroOnly: false),
            _ when HeroStats.Support.Contains(type) || CurrentBaseStatTypeProcedure.LivingParamTypes.Contains(type) =>
                stats.GetAbsoluteValueCommon(heroOnly: false, type),
            _ => 0,
        };
        return type.IsInPoints() ? (value, false) : (value * 100, true);
    }

    /// <param name="pType"><see cref="ParamType.Invalid"/> stands for the battle power.</param>
    public void UpdateSingleLabelFrom(HeroData heroData, string totalValue, int labelIndex, ParamType pType)
    {
        // The summed attack is named after the hero's own kind: magical attack for a magical hero,
        // physical attack for others.
        if (pType == ParamType.SumAtk) pType = heroData.HeroType == HeroType.Magical ? ParamType.MagicalAtk : ParamType.PhysicalAtk;
        NameLabelList[labelIndex].Text =
            pType == ParamType.Invalid ? ConstString.UI_BattlePower : StatProcedure.ConvertParamTypeToUiNameString(pType);
        ValueLabelList[labelIndex].Text = totalValue;
    }

    /// <summary>
    /// TextOf is virtual, so the subclass has its say on the text before the row is written.
    /// </summary>
    public void UpdateSingleLabelFrom(HeroData heroData, float totalValue, int labelIndex, ParamType pType, bool isPercent) =>
        UpdateSingleLabelFrom(heroData, TextOf(totalValue, pType, isPercent), labelIndex, pType);

    /// <summary>The first row keeps its text.</summary>
    public virtual void Clear()
    {
        for (int row = 1; row < ValueLabelList.Count; row++) NameLabelList[row].Text = ValueLabelList[row].Text = "";
    }

    /// <summary>So many striped rows that carry this component.</summary>
    public SceneObject Build(string name, int width, int rowCount, int valueWidth = ValueWidth) =>
        BuildRows(name, width, rowCount, valueWidth).With(this);

    /// <summary>Further rows, for a second column.</summary>
    public SceneObject BuildRows(string name, int width, int rowCount, int valueWidth = ValueWidth)
    {
        // Each call appends to the label lists, so indices run on: two columns of 9 rows hold rows
        // 0 to 8 and 9 to 17. The stripes start afresh in each column.
        SceneObject[] rows = new SceneObject[rowCount];
        for (int i = 0; i < rowCount; i++)
        {
            // The name takes what the value and both insets leave. With a width of 300 and a value
            // of 84 it is 196 wide, from -140 to 56, just where the value begins; the value ends
            // at 140.
            rows[i] = Kit.Picture($"Row {i}", i % 2 == 0 ? "row-odd" : "row-even", width, RowHeight).With(
                Kit.Text("Name", NameFont, width: width - valueWidth - Inset * 2, pivot: Pivot.Left, color: Hue.Plum).At(Inset - width / 2f, 0)
                    .Into(out Label stat),
                Kit.Text("Value", ValueFont, width: valueWidth, pivot: Pivot.Right).At(width / 2f - Inset, 0).Into(out Label value));
            NameLabelList.Add(stat);
            ValueLabelList.Add(value);
        }

        return Kit.Vertical(name, 0, rows);
    }

    /// <summary>
    /// Points are cut and not rounded, so 12.9 reads 12.
    /// </summary>
    protected virtual string TextOf(float value, ParamType type, bool isPercent) =>
        isPercent ? PercentText(value) : ((int)value).ToString("#,##0", CultureInfo.CurrentCulture);

    /// <summary>Until the stats or the rows run out.</summary>
    protected void Fill(HeroData hero, ReadOnlySpan<ParamType> types, bool beginsWithBattlePower)
    {
        int row = 0;
        // The battle power goes to row 0 without a look at the row count, so at least one row must
        // exist.
        if (beginsWithBattlePower)
            UpdateSingleLabelFrom(hero, BattlePowerTextProcedure.BattlePowerText(hero.Parameters.BattlePower()), row++, ParamType.Invalid);
        foreach (ParamType type in types)
        {
            // Rows beyond the last stat are not touched and keep their text unless Clear is
            // called.
            if (row == ValueLabelList.Count) return;
            FillRow(hero, row++, type);
        }
    }

    protected virtual void FillRow(HeroData hero, int row, ParamType type)
    {
        (float value, bool isPercent) = ValueOf(hero, type);
        UpdateSingleLabelFrom(hero, value, row, type, isPercent);
    }
}

namespace Quillmoor;

/// <summary>The stats that a hero would have at another reinforce level.</summary>
public sealed class BaseStatUpdater : StatRows
{
    public static readonly ParamType[] BattleParamTypes =
    [
        .. CurrentBaseStatTypeProcedure.SummaryParamTypes,
        .. CurrentBaseStatTypeProcedure.BattleSupportParamTypes.Order(),
        .. CurrentBaseStatTypeProcedure.ResistParamTypes,
    ];

    private string? bbCode;

    /// <summary>Of all values but the battle power.</summary>
    public void SetColor(string? bbCode) => this.bbCode = bbCode;

    public void UpdateForm(HeroData curHeroData, int reinforceLevel)
    {
        // The copy is known to nobody. It keeps the id, by which the bedroom buff is found; without that a gain could look like a loss.
        HeroData preview = Game.PlayerData.HeroManager.CopyHeroDataWithoutActor(curHeroData, curHeroData.InstanceID);
        preview.ReinforceLevel.SetReinforceLevel(reinforceLevel);
        Fill(preview, BattleParamTypes, beginsWithBattlePower: true);
    }

    protected override string TextOf(float value, ParamType type, bool isPercent)
    {
        string text = base.TextOf(value, type, isPercent);
        return bbCode is null ? text : $"[{bbCode}]{text}[-]";
    }
}

namespace Quillmoor;

/// <summary>One dungeon on the world map, with its name. A tap opens its stages or says what it waits for.</summary>
public sealed class UiScenarioDungeonFlag : SceneComponent
{
    /// <summary>Of the flag, from the gate.</summary>
    internal const int FlagX = 112, FlagY = 34;

    private const int PlateMargin = 72, PlateY = -44, LongestName = 240;

    public SceneObject OpenedIcon, ClosedIcon;
    public Label NameLabel;
    public Sprite NamePlateSprite;

    /// <summary>That of the normal world, also on an honor flag.</summary>
    public int DungeonIndex;
    public bool IsHonor;
    private ScenarioDungeonStageSpec firstStageSpec = null!;

    public bool IsOpened => Game.StageClearInfoManager.IsOpened(firstStageSpec);

    public void Init()
    {
        int dungeon = DungeonIndex + (IsHonor ? SharedConstants.HonorDungeonIndexOffset : 0);
        firstStageSpec = Game.ScenarioDungeonStageSpec.GetStageList(dungeon, DifficultyType.Easy)[0];
        OpenedIcon.Active = IsOpened;
        ClosedIcon.Active = !IsOpened;
        NameLabel.Text = Game.LocationNameLangSpec.FindByName(firstStageSpec.DungeonUiNameId);
        NamePlateSprite.SpriteName = !IsOpened ? "map-plate-off" : IsHonor ? "map-plate-honor" : "map-plate";
    }

    public void OnDungeonFlagClicked()
    {
        if (IsOpened)
        {
            UiWinPopUpScenarioStageSelection.Create(
                Game.PlayerData.RecentlyEnteredDungeonDataManager.GetRecentlyEnteredScenarioDungeon(firstStageSpec.DungeonIndex) ?? firstStageSpec);
            return;
        }

        UiWinSimpleNotification.CreateA1(ConstString.UI_ScenarioDungeon_WorldMapSealedTitle, StageLocks.ReasonForDungeon(firstStageSpec));
    }

    /// <summary>Around the dungeon's gate. The whole dungeon in the picture takes the tap.</summary>
    internal SceneObject Build() => Kit.Group($"Dungeon {DungeonIndex}",
        new SceneObject("Button", 0, 60)
        {
            new TouchBox { Width = 260, Height = 270 },
            new Button { Clicked = OnDungeonFlagClicked },
        },
        Kit.Picture("Open", IsHonor ? "map-flag-honor" : "map-flag").At(FlagX, FlagY).Taken(out OpenedIcon),
        Kit.Picture("Closed", "lock_gold", 72).At(0, 20).Taken(out ClosedIcon),
        NamePlate("map-plate", out NameLabel).Into(out NamePlateSprite)).With(this);

    /// <summary>As wide as its name needs.</summary>
    internal static SceneObject NamePlate(string sprite, out Label name)
    {
        SceneObject text = Kit.Title("Name", 25, width: LongestName, outline: 3).At(0, 3).Into(out name);
        return Kit.Picture("Plate", sprite, LongestName + PlateMargin, 54).At(0, PlateY)
            .With(new Stretch { Label = name, Margin = PlateMargin }).With(text);
    }
}

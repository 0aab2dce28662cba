namespace Quillmoor;

/// <summary>Shows the materials that an action needs, and refuses it while one is short. What is owned is counted when the row is drawn.</summary>
public sealed partial class UiRequiredMaterialsHolder : ConditionBase
{
    public const int CaptionHeight = 28;

    /// <summary>Materials beyond the last place are not shown, but still needed.</summary>
    public List<SceneObject> MaterialHolders = [];
    public string? CustomFailureMessage;

    /// <summary>Looks off while a material is short. Its tap says so.</summary>
    public Button? GuardedButton;

    /// <summary>Only the places in use are shown, around the middle of the row.</summary>
    public bool HidesEmptyPlaces;
    private readonly List<MaterialData> materialDatas = [];
    private List<UiRequiredMaterialInfo>? materialInfos;

    private sealed class MaterialData(int id)
    {
        public int ID => id;

        public int Owned { get; set; }

        public int Needed { get; set; }
    }

    /// <summary>What the current main quest asks for in place of the usual materials.</summary>
    public static IEnumerable<(int Item, int Count)> QuestItems =>
        Game.PlayerData.MainQuestDataManager.CurrentQuestSpec?.QuestItemRequestSpec is { } row
            ? MaterialRules.Of(row)
            : [];

    /// <summary>A row of places. To guard a button, put it below that button's object or ask <see cref="CanPass"/>.</summary>
    public static SceneObject Build(string name, int slots)
    {
        UiRequiredMaterialsHolder holder = new();
        for (int i = 0; i < slots; i++)
            holder.MaterialHolders.Add(Kit.Box($"Place {i}", UiRequiredMaterialInfo.Width, UiRequiredMaterialInfo.Height));
        return Kit.Horizontal(name, 0, [.. holder.MaterialHolders]).With(holder);
    }

    /// <summary>A band that stands over the row.</summary>
    public static SceneObject BuildCaption(int width, out Label caption) =>
        Kit.Picture("Caption", "row-even", width, CaptionHeight).With(Kit.Text("Label", 20, width: width, color: Hue.Second).Into(out caption));

    public void UpdateFrom(InnManagementSpec row) =>
        Fill(MainQuestQuestItemChecker.IsUseQuestItem(row) ? QuestItems : MaterialRules.Of(row));

    public void UpdateFrom(RecipeSpec row, int batchCount) =>
        Fill(row is RestaurantSpec dish && MainQuestQuestItemChecker.IsUseQuestItem(dish) ? QuestItems : MaterialRules.Of(row), batchCount);

    public void UpdateFrom(PubRequestSpec row) => Fill(row.CollectingSpec.ItemID.Zip(row.CollectingSpec.Number));

    public void UpdateFrom(HeroEvolutionSpec row) => Fill(row.Materials.Zip(row.Quantitiies));

    public void UpdateFrom(IReadOnlyDictionary<int, int> countsByMaterial) => Fill(countsByMaterial.Select(pair => (pair.Key, pair.Value)));

    public void UpdateFrom(ItemCraftSpec row) => Fill(MaterialRules.Of(row));

    public void AddNecessaryMaterial(int materialId, int count) => Add([(materialId, count)]);

    public void Clear() => Fill([]);

    public void RefreshByConfirm() => UpdateIcons();

    /// <summary>Counts what is owned again, and draws the row.</summary>
    public void UpdateIcons()
    {
        foreach (MaterialData material in materialDatas) material.Owned = Game.PlayerData.InventoryData.GetMiscItemTotalCount(material.ID);
        materialInfos ??= MaterialHolders.ConvertAll(MakeInfo);
        for (int i = 0; i < materialInfos.Count; i++)
        {
            if (i < materialDatas.Count) materialInfos[i].Show(materialDatas[i].ID, materialDatas[i].Owned, materialDatas[i].Needed);
            else materialInfos[i].Clear();
        }

        if (HidesEmptyPlaces) CenterPlacesInUse();
        GuardedButton?.LooksOff = !CanPass();
    }

    public override void ReadAgain()
    {
        if (materialInfos is not null) UpdateIcons();
    }

    public void SetInfoScale(float scale) => materialInfos?.ForEach(info => info.CountLabel.Owner.Scaled(scale));

    public override bool CanPass() => materialDatas.TrueForAll(material => material.Owned >= material.Needed);

    public override void AfterFailure() =>
        UiWinSimpleNotification.CreateA1(string.IsNullOrEmpty(CustomFailureMessage) ? ConstString.UI_NotEnoughMaterial : CustomFailureMessage);

    private static UiRequiredMaterialInfo MakeInfo(SceneObject place)
    {
        UiRequiredMaterialInfo info = CommonProcedure.CreateInstanceUnder<UiRequiredMaterialInfo>(place, UiRequiredMaterialInfo.Template)!;
        info.Owner.At(0, 0).Scaled(1);
        return info;
    }

    private void CenterPlacesInUse()
    {
        int used = Math.Min(materialDatas.Count, MaterialHolders.Count);
        for (int i = 0; i < MaterialHolders.Count; i++)
            MaterialHolders[i].At((i - (used - 1) / 2f) * UiRequiredMaterialInfo.Width, 0).Active = i < used;
    }

    private void Fill(IEnumerable<(int Id, int Count)> materials, int times = 1)
    {
        materialDatas.Clear();
        Add(materials.Select(material => (material.Id, material.Count * times)));
    }

    private void Add(IEnumerable<(int Id, int Count)> materials)
    {
        foreach ((int id, int count) in materials)
        {
            if (count < 1 || id == ItemGenBaseSpec.InvalidIndex) continue;
            MaterialData? material = materialDatas.Find(known => known.ID == id);
            if (material is null) materialDatas.Add(material = new(id));
            material.Needed += count;
        }

        UpdateIcons();
    }
}

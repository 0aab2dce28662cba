namespace Orvane.Base.Common.Items;

/// <summary>The kinds of items that most rules tell apart.</summary>
public static class ItemGenBaseSpecExtension
{
    extension(ItemGenBaseSpec spec)
    {
        /// <summary>Equipment and runes are unique; everything else lies in stacks.</summary>
        public bool IsEquipment => spec.ItemCategory is ItemCategory.Equipment or ItemCategory.Rune;

        /// <summary>Equipment without options.</summary>
        public bool IsRelic => spec.ItemSubCategory is ItemSubCategory.AtkRelic or ItemSubCategory.DefRelic or ItemSubCategory.HPRelic;

        /// <summary>It belongs to a main quest, and can be neither worn nor sold.</summary>
        public bool IsQuestItem => spec.QuestType == ItemQuestType.Quest;
    }
}

namespace Quillmoor;

public sealed record WorkshopTexts(
    string RecipeTab,
    string WorkingTab,
    string RecipesTitle,
    string Start,
    string ChooseRecipe,
    string NoWork,
    string Completed,
    string AskToCancel,
    string InsufficientMastery);

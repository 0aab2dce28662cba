namespace Quillmoor;

/// <param name="Room">Fits on an icon.</param>
public sealed record WorkshopTexts(
    string Room,
    string RecipeTab,
    string WorkingTab,
    string RecipesTitle,
    string Start,
    string ChooseRecipe,
    string NoWork,
    string Completed,
    string AskToCancel,
    string InsufficientMastery);

namespace Orvane.Base.Common.Texts;

/// <summary>For whom texts are made.</summary>
public interface ILangReader
{
    LanguageType Language { get; }

    string UserName { get; }
}

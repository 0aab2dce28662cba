/*
 * Loads the texts of ConstString from tables made in memory and checks which language each one is
 * read in. Table finds the names by reflection and writes a row for each, so a test gives only the
 * rows it cares about or names one to leave out. The texts are static and shared, so a test has to
 * load its own table before it reads them.
 */
using System.Text;

namespace Quillmoor.Tests.SpecTests;

public class ConstStringTests
{
    private static readonly string[] Names = [.. typeof(ConstString).GetFields().Select(text => text.Name)];

    [Fact]
    public void Untranslated_texts_are_read_in_English_then_in_Korean()
    {
        // Confirm has no Japanese and falls back to the English OK; Gem has no English either and
        // falls back to Korean.
        Table table = new("Cancel,취소,Cancel,キャンセル", "Confirm,확인,OK,", "Gem,젬,,");
        ConstStringDataSpecManager texts = ConstStringDataSpecManager.Create(table, LanguageType.Japanese);
        Assert.Equal(("キャンセル", "OK", "젬"), (ConstString.Cancel, ConstString.Confirm, ConstString.Gem));
        texts.Reload(LanguageType.Korean);
        Assert.Equal("확인", ConstString.Confirm);
    }

    [Fact]
    public void A_missing_text_is_named()
    {
        Exception error = Assert.Throws<KeyNotFoundException>(() => ConstStringDataSpecManager.Create(new Table([], "Gem"), LanguageType.English));
        Assert.Equal("CONSTSTRING ERROR : Gem", error.Message);
    }

    /// <summary>A row for every text; those given come last and replace the plain ones.</summary>
    private sealed class Table(string[] rows, string? without) : ITableSource
    {
        public Table(params string[] rows) : this(rows, null) { }

        /// <summary>
        /// Each row ends in a space, so a last column holding only that must count as empty, and
        /// キャンセル must come out without it.
        /// </summary>
        public byte[] Find(string name) => Encoding.UTF8.GetBytes(string.Join('\n',
        [
            "UniqueName,Korean,English,Japanese",
            .. Names.Where(text => text != without).Select(text => $"{text},,{text}, "),
            .. rows.Select(row => row + " "),
        ]));
    }
}

// An unpacked table of the data file.

export class Table<Row extends { ID: number }> {
  private rows = new Map<string, Row>();

  fill(rows: Row[]) {
    this.rows = new Map(rows.sort((a, b) => a.ID - b.ID).map((row) => [String(row.ID), row]));
  }

  get(id: number | string): Row | undefined {
    return this.rows.get(String(id));
  }

  /** In ascending order of the IDs. */
  getAll(): Row[] {
    return [...this.rows.values()];
  }
}

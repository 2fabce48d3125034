/**
 * Shapes a page of rules as titled parts, and holds the list of pages.
 */
export interface RulesPage {
  id: number;
  title: string;
  parts: { title: string; text: string }[];
}

export const rules: RulesPage[] = [];
